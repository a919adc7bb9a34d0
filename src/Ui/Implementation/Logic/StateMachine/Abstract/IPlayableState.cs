namespace Implementation.Logic.StateMachine.Abstract;

public interface IPlayableState
{
    void Play(float speed);
}
