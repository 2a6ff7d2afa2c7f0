/// <summary>Brings a scroll view to rest at a cell; whoever takes its drags passes them on here too.</summary>
public interface ISnapScroller : IBeginDragHandler, IDragHandler, IEndDragHandler;
