/*
 * Reads the level index from its context on every access.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.AccountProgress;

public sealed class Component(AccountProgressContext context) : IModel
{
    public IModel model => this;

    public int levelIndex => context.levelIndex;
}
