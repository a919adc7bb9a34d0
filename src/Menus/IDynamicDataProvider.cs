namespace Client.Ui.Views;

/// <summary>A value that changes while it is shown, such as the time left: widgets read it each time they draw.</summary>
public interface IDynamicDataProvider<out T>
{
    T value { get; }
}

/// <summary>For what stands still, such as the examples of the gallery.</summary>
public sealed record ConstantDataProvider<T>(T value) : IDynamicDataProvider<T>;
