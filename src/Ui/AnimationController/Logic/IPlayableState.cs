/*
 * Splits off what only some states can do; asking the current state for an ability it lacks
 * throws.
 */
namespace Implementation.Logic.StateMachine.Abstract;

public interface IPlayableState
{
    void Play(float speed);
}

public interface IStoppableState
{
    void Stop();
}

public interface IForceFinishableState
{
    void ForceFinish();
}
