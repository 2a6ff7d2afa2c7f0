namespace Platform.Collisions;

/// <summary>For scripts on an object with a 2D collider.</summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider2D other);
}
