using Orvex;

/// <summary>A reward as it is shown beside the table.</summary>
public abstract record BaseCoreGoodView;

public sealed record HardCurrencyCoreGoodView(long delta) : BaseCoreGoodView;

public sealed record SoftCurrencyCoreGoodView(long delta) : BaseCoreGoodView;

public sealed record LootBoxCoreGoodView(Sprite icon, string name) : BaseCoreGoodView;

public sealed record LootBoxPackCoreGoodView(Sprite icon, int count) : BaseCoreGoodView;

public sealed record PveBoosterCoreGoodView(Sprite icon, string text) : BaseCoreGoodView;
