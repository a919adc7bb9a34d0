namespace Implementation.Logic.StateMachine.Abstract;

public interface IStoppableState
{
    void Stop();
}
