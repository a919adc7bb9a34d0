namespace Common.Core.Input;

public interface IInputControllerDecoratorFactory;

/// <summary>Wraps the controllers of one kind, so that every input passes through it.</summary>
public interface IInputControllerDecoratorFactory<T> : IInputControllerDecoratorFactory
{
    T Decorate(T input);
}
