namespace Common.Core.Input;

public interface IHitInputController
{
    void Hit();
}
