namespace Common.Core.Input;

public interface ICallPocketInputController
{
    void CallPocket(int pocketId);
}
