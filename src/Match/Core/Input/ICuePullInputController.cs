using Quelnum;

namespace Common.Core.Input;

public interface ICuePullInputController
{
    void Set(float cuePullValue, quelnum forceNorm);
}
