/*
 * Contract for setting the spin position as a two-dimensional vector.
 */
using Quelnum;

namespace Common.Core.Input;

public interface ISpinPositionInputController
{
    void Set(QVector2 position);
}
