namespace Client.Ui.Views.Events;

/// <summary>A card in the list of events.</summary>
public abstract class BaseEventCardView;
