/*
 * Offers a nickname and its premium mark read-only, reading the context on each access instead of
 * copying it.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.Nickname;

public interface IModel
{
    string value { get; }
    bool isPremium { get; }
}

public sealed class Component(NicknameContext context) : IModel
{
    public IModel model => this;

    public string value => context.value;
    public bool isPremium => context.isPremium;
}
