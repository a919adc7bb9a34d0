namespace Common.GameplayProtocols.Player.Goods;

/// <summary>Something that can be granted, as it is shown before.</summary>
public interface IClientGood;
