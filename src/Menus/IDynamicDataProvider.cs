namespace Client.Ui.Views;

/// <summary>A value that changes while it is shown, such as the time left: widgets read it each time they draw.</summary>
public interface IDynamicDataProvider<out T>
{
    T value { get; }
}
