namespace Common.Ui.Buttons;

/// <summary>A dialog that is left by its corner or by a click beside it.</summary>
public interface IClosable
{
    IClickRegistrator closeClickRegistrator { get; }
    IClickRegistrator closeBackgroundClickRegistrator { get; }
}
