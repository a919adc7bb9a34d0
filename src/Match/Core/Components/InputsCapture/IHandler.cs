/*
 * Marks an owner of the controls, told apart by type and reference.
 */
namespace Common.Core.Components.InputsCapture;

public interface IHandler;
