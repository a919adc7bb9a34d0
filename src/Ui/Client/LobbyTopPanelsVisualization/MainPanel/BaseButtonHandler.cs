namespace Client.LobbyTopPanelsVisualization.MainPanel;

/// <summary>Remembers a click on a button of the top panel for the flow that asked for the button.</summary>
public abstract class BaseButtonHandler
{
    public bool isClicked { get; private set; }

    public virtual void SetClicked() => isClicked = true;

    public void ResetClicked() => isClicked = false;
}
