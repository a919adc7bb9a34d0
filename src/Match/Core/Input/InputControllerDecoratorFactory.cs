/*
 * Adapts a plain function to the decorator factory interface for T.
 */
namespace Common.Core.Input;

public sealed class InputControllerDecoratorFactory<T>(Func<T, T> decorate) : IInputControllerDecoratorFactory<T>
{
    public T Decorate(T input) => decorate(input);
}
