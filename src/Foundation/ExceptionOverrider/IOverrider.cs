namespace Common.ExceptionOverrider;

public interface IOverrider
{
    Exception Create();
}
