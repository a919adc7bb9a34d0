/*
 * Exposes the account's level index by reading the context on every access, without keeping a
 * copy.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.AccountProgress;

public interface IModel
{
    int levelIndex { get; }
}

public sealed class Component(AccountProgressContext context) : IModel
{
    public IModel model => this;

    public int levelIndex => context.levelIndex;
}
