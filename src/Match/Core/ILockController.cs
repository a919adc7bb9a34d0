namespace Common.Core;

public interface ILockController
{
    ILockHandler AddLock();
    void Unlock(ILockHandler lockHandler);
}
