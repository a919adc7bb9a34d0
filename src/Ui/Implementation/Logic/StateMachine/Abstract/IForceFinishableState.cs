namespace Implementation.Logic.StateMachine.Abstract;

public interface IForceFinishableState
{
    void ForceFinish();
}
