/*
 * Turns whatever was thrown into a code and a text for the student. toResultException picks the
 * text by the kind of error, and failureReply wraps the result as an ordinary response, so that
 * callers of the http clients get an envelope instead of a rejection.
 */
import axios, { type AxiosResponse } from 'axios';
import { CodecError } from '../codec';
import type { Envelope } from './Http';
import type { Standstill } from './patience';

/** A failure with the text that the student reads. */
export class ResultException extends Error {
  constructor(
    readonly errorCode: number,
    readonly errorMsg: string,
    cause?: unknown,
  ) {
    super(errorMsg, { cause });
  }
}

/**
 * The keys are also the error codes that patient throws.
 */
const standstills: Record<Standstill, string> = {
  connectTimeout: '网络连接超时',
  sendTimeout: '数据发送超时',
  receiveTimeout: '数据接收超时',
};

export function toResultException(error: unknown): ResultException {
  const failed = (text: string, code = -1) => new ResultException(code, text, error);
  // Keeps the code and text chosen where it was thrown, such as a 404 with '下载失败'.
  if (error instanceof ResultException) return error;
  if (error === undefined || error === null) return failed('遇到一些问题，请联系客服处理');
  // Must come before the Axios check, since a cancellation is an Axios error too.
  if (axios.isCancel(error)) return failed('遇到一些问题，请求被取消了');
  if (axios.isAxiosError(error)) {
    // The clients let statuses below 500 through as replies, so from them this is 500 or more: a
    // 503 gives code 503.
    if (error.response) return failed('遇到一些问题，服务器异常', error.response.status);
    if (error.code === 'ERR_NETWORK') return failed('网络异常，请检查网络设置后重试');
    const standstill = standstills[error.code as Standstill];
    if (standstill) return failed(`遇到一些问题，${standstill}`);
  }
  if (error instanceof CodecError) return failed('遇到一些问题，数据转换异常');
  if (error instanceof DOMException) return failed('遇到一些问题，文件系统异常');
  return failed('遇到一些问题，发生未知异常');
}

/** Ends a failed exchange as a reply whose data is an envelope. */
export function failureReply(error: unknown): AxiosResponse<Envelope> {
  const { errorCode, errorMsg } = toResultException(error);
  // Status 0 marks a reply that no server gave; downloadLarge shows the envelope's msg only then.
  return {
    data: { code: errorCode, msg: errorMsg },
    status: 0,
    statusText: '',
    headers: {},
    config: axios.isAxiosError(error) && error.config ? error.config : ({} as never),
  };
}
