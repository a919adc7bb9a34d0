namespace Client.Ui.Views.Goods;

/// <summary>A good that the player can get: as a reward, for a price or in a preview.</summary>
public class BaseGoodView;
