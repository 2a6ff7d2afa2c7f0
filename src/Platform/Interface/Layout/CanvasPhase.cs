/*
 * Names the steps of a layout pass in running order, since CanvasUpdates counts upwards through
 * them.
 */
namespace Platform.Interface;

public enum CanvasPhase { BeforeLayout, Layout, AfterLayout }
