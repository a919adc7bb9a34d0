/*
 * Passes nickname reads through to the context, so later changes there show here.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.Nickname;

public sealed class Component(NicknameContext context) : IModel
{
    public IModel model => this;

    public string value => context.value;
    public bool isPremium => context.isPremium;
}
