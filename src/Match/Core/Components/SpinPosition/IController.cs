/*
 * Replaces the striking point as a whole rather than shifting it.
 */
using Quelnum;

namespace Common.Core.Components.SpinPosition;

public interface IController
{
    void Set(QVector2 spinPosition);
}
