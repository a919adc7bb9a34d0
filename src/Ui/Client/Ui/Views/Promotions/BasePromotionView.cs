namespace Client.Ui.Views.Promotions;

/// <summary>A tile in the carousel of the lobby.</summary>
public abstract class BasePromotionView;
