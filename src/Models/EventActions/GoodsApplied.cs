using Common.GameplayProtocols.Player.Goods;

namespace Client.PlayerEventActions.Actions.GoodsApplied;

/// <summary>Has no observer: the cheats queue it for goods that they want revealed.</summary>
public sealed record GoodsAppliedCheatAction(IAppliedGood[] appliedGoods) : IAction;
