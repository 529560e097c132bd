export * from '@talkvane/hooks';
