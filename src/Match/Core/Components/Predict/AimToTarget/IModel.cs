/*
 * Gives the aim value for reading; test hasValue before getValue.
 */
namespace Common.Core.Components.Predict.AimToTarget;

public interface IModel
{
    bool hasValue { get; }
    float getValue { get; }
}
