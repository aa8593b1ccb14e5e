import { type CSSProperties, type ReactNode, useEffect, useState } from 'react';
import { cachedFile } from '@/platform/cache';
import { files } from '@/platform/files';
import { useUncovered } from '@/platform/nav';
import css from './ImageNormal.module.css';
import { isPicture, Picture } from './Picture';

interface Props {
  /** A network address, a path of the file store (with `isFile`), or the name of a drawing. */
  name?: string;
  isFile?: boolean;
  fit?: CSSProperties['objectFit'];
  width?: number | string;
  height?: number | string;
  className?: string;
  /** Stands there in place of the grey box. */
  instead?: ReactNode;
}

/** One view for a picture of any source, with a grey box where it can't be shown. */
export function ImageNormal({ name, isFile, ...look }: Props) {
  if (!name) return null;
  if (isFile || isNetwork(name)) return <StoredImage key={name} name={name} {...look} />;
  const { className = '', width, height } = look;
  return isPicture(name) ? (
    <span className={`${css.drawing} ${className}`} style={{ width, height }}>
      <Picture name={name} />
    </span>
  ) : (
    <span className={`${css.failed} ${className}`} style={{ width, height }} />
  );
}

const isNetwork = (name: string) => name.startsWith('http');

function StoredImage(props: Props & { name: string }) {
  const { name, fit, width, height, className = '', instead } = props;
  const [address, setAddress] = useState(() => recent.get(name));
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (failed) return;
    const ending = new AbortController();
    void addressOf(name, ending.signal).then((found) => {
      if (ending.signal.aborted) return;
      setAddress(found);
      setFailed(!found);
    });
    return () => ending.abort();
  }, [name, failed]);
  // By the time that the student comes back, the network may have as well.
  useUncovered(() => isNetwork(name) && setFailed(false));

  if (failed && instead) return instead;
  if (failed || !address) {
    return (
      <span
        className={`${failed ? css.failed : css.loading} ${className}`}
        style={{ width, height }}
      />
    );
  }
  return (
    <img
      className={`${css.image} ${className}`}
      style={{ width, height, objectFit: fit }}
      src={address}
      alt=""
      draggable={false}
      onError={() => setFailed(true)}
    />
  );
}

async function addressOf(name: string, signal: AbortSignal): Promise<string | undefined> {
  if (!isNetwork(name)) return files.url(name, signal).catch(() => undefined);
  try {
    return recent.get(name) ?? remember(name, await cachedFile(name, signal));
  } catch {
    // Some hosts give their pictures to an image element only.
    return name;
  }
}

/** The network pictures shown last: one that comes back stands there at once. */
const recent = new Map<string, string>();
const recentCount = 60;

function remember(name: string, blob: Blob): string {
  const address = recent.get(name) ?? URL.createObjectURL(blob);
  recent.set(name, address);
  const [oldest] = recent;
  if (oldest && recent.size > recentCount) {
    recent.delete(oldest[0]);
    URL.revokeObjectURL(oldest[1]);
  }
  return address;
}
