namespace Common.Core.Input;

public interface IPointerClickInputController
{
    void BallAimClick(int ballId);
}
