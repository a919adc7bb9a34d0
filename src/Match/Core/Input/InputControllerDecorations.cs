namespace Common.Core.Input;

public static class InputControllerDecorations
{
    /// <summary>Wraps a controller by every factory of its kind, the first one innermost.</summary>
    public static T Decorate<T>(this IEnumerable<IInputControllerDecoratorFactory>? factories, T controller) =>
        (factories ?? []).OfType<IInputControllerDecoratorFactory<T>>()
            .Aggregate(controller, (input, factory) => factory.Decorate(input));
}
