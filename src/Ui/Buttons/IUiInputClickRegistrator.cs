namespace Common.Ui.Buttons;

/// <summary>A click on an element of the screen.</summary>
public interface IUiInputClickRegistrator : IClickRegistrator;
