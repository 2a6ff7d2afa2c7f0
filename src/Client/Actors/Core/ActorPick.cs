/*
 * Fits the box collider of the child named "collider" to the numbers in the actor's model row,
 * then hands it over as actor.actorCollider. UpdateCollider has to succeed first: the other two
 * public methods read that field, and until it is set the turning does nothing and the centre
 * falls back to the actor's position. In battle the box keeps its full depth and isn't turned
 * here.
 */
using Engine;

/// <summary>The box by which a finger picks the actor.</summary>
sealed class ActorPick(Actor actor) : ActorSide(actor)
{
    // Outside battle: a thin plate that faces the camera, tipped by this much.
    const float PlateDepth = 0.05f, PlateTip = 36;

    public void UpdateCollider()
    {
        var box = actor.Transform.Find("collider").OrNull()?.Object.Get<BoxCollider>();
        if (box == null || actor.modelData is not { } row) return;
        if (!TryRead(row, "col_size", out var size))
        {
            EngineLog.Error($"Model {row.ID} has no col_size of three numbers");
            return;
        }
        // Half the height is the default, so a size of 1,2,1 gives a centre of 0,1,0. It is worked
        // out before the scale is applied to the size.
        var center = TryRead(row, "col_center", out var given) ? given : new(0, size.Y / 2, 0);
        size *= row.GetFloat("scale");
        // Set after the scaling, so that the plate is equally thin for every model.
        if (!Info.isBattleMode) size.Z = PlateDepth;
        (box.Size, box.Center, actor.actorCollider) = (size, center, box);
    }

    public void UpdateColliderForward()
    {
        if (actor.actorCollider == null || Info.isBattleMode || !actor.Object.ActiveInHierarchy) return;
        var camera = CameraController.Inst.OrNull()?.CurCamera;
        if (camera == null) return;
        // The negated camera direction points back at the viewer; turning it about the actor's
        // right axis gives the tip.
        actor.actorCollider.Transform.Forward =
            Vector3.Transform(-camera.mainCamera.Transform.Forward, Angles.About(actor.Transform.Right, PlateTip));
    }

    public Vector3 GetActorCenterWorldPos() =>
        actor.actorCollider == null ? actor.Transform.Position : actor.Transform.Position + actor.actorCollider.Center;

    /// <summary>
    /// False, with a zero vector, unless the column splits into exactly three parts: "1,2" fails.
    /// </summary>
    static bool TryRead(Data row, string column, out Vector3 value)
    {
        var parts = DataWrapper.GetSplitString(row.GetString(column), ',');
        value = parts.Length == 3 ? new(IMCUtil.ToFloat(parts[0]), IMCUtil.ToFloat(parts[1]), IMCUtil.ToFloat(parts[2])) : default;
        return parts.Length == 3;
    }
}
