export * from '@/answering/slots';
