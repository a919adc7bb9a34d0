namespace Common.Ui.Buttons;

/// <summary>Remembers a click until it is reset.</summary>
public interface IClickRegistrator
{
    bool isClicked { get; }

    void ResetClicked();
}
