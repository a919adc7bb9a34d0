namespace Common.GameplayProtocols.Player.Goods;

/// <summary>What the server granted.</summary>
public interface IAppliedGood;
