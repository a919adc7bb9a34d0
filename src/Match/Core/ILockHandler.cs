namespace Common.Core;

public interface ILockHandler;
