namespace Common.Core.Input;

public interface IInputControllerDecoratorFactory;

/// <summary>Wraps the controllers of one kind, so that every input passes through it.</summary>
public interface IInputControllerDecoratorFactory<T> : IInputControllerDecoratorFactory
{
    T Decorate(T input);
}

public sealed class InputControllerDecoratorFactory<T>(Func<T, T> decorate) : IInputControllerDecoratorFactory<T>
{
    public T Decorate(T input) => decorate(input);
}

public static class InputControllerDecorations
{
    /// <summary>Wraps a controller by every factory of its kind, the first one innermost.</summary>
    public static T Decorate<T>(this IEnumerable<IInputControllerDecoratorFactory>? factories, T controller) =>
        (factories ?? []).OfType<IInputControllerDecoratorFactory<T>>()
            .Aggregate(controller, (input, factory) => factory.Decorate(input));
}
