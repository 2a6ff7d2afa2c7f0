using ServerShared.Map;

namespace ZoneServerLib;

/// <summary>Places near a fighter: wander points, and free spots around a target.</summary>
public static class Spots
{
    const int DestinationSteps = 20;

    extension(FieldObject self)
    {
        /// <returns>A place nearby with a way to it; the own position when the search comes to nothing.</returns>
        public Vec2 RandomDes()
        {
            var from = self.Position.Clone();
            var spot = new Vec2(from.x + RAND.Range(-10, 10), from.y + RAND.Range(-10, 10));
            for (var step = 0; step <= DestinationSteps; step++)
            {
                if (self.CurrentMap != null && self.CurrentMap.CheckPath(from, spot)) return spot;
                spot.x += spot.x > from.x ? -1 : 1;
                spot.y += spot.y > from.y ? -1 : 1;
            }
            return from;
        }

        /// <summary>A random place on the diamond around the centre.</summary>
        /// <returns>None when three tries meet only walls.</returns>
        public Vec2? FindWalkablePos(Vec2 center, float range)
        {
            for (var i = 0; i < 3; i++)
            {
                var spot = Vec2.GetRandomPos(center, range);
                if (self.IsGround(spot)) return spot;
            }
            return null;
        }

        internal bool IsGround(Vec2 spot)
        {
            var cell = BaseMap.VectorToGridPos(spot);
            return self.CurrentMap != null && self.CurrentMap.IsWalkableAt(cell.x, cell.y);
        }

        /// <param name="rad">In degrees, counter-clockwise.</param>
        public Vec2 GetVec2FromTo(Vec2 temp, double rad)
        {
            var (sin, cos) = Math.SinCos(rad * Math.PI / 180);
            return new((float)(cos * temp.x - sin * temp.y), (float)(sin * temp.x + cos * temp.y));
        }

        public Vec2 GetRandomVec2(float length) => self.GetRandomVec2FromTo(0, length);

        public Vec2 GetRandomVec2FromTo(float length, float toLength)
        {
            var distance = RAND.RangeFloat(length, toLength);
            var half = RAND.RangeFloat(0, 1) * Math.PI;
            return new((float)(distance * Math.Sin(2 * half)), (float)(distance * Math.Cos(2 * half)));
        }

        /// <summary>Looks around the target, beginning next to the line towards this object. Who aims at himself stays.</summary>
        internal CShapeCustomExtend.Tuple<bool, Vec2> FindFreeSpot(FieldObject target, float reach, Func<Vec2, bool> collides)
        {
            if (target == self) return new(false, self.Position.Clone());
            var center = target.Position.Clone();
            var offset = self.Position - center;
            offset.Normalize();
            // Whoever stands on its target looks to the right of it.
            offset = (offset == Vec2.zero ? Vec2.right : offset) * reach;
            var staysOnGround = self.IsInSmallGrid();
            for (var angle = 5; angle <= 360; angle += 5)
            {
                var spot = center + self.GetVec2FromTo(offset, angle);
                if (IsFree(spot)) return new(true, spot);
                spot = center + self.GetVec2FromTo(offset, -angle);
                if (IsFree(spot)) return new(true, spot);
            }
            return new(false, self.Position.Clone());

            bool IsFree(Vec2 spot) => (!staysOnGround || self.IsGround(spot)) && !collides(spot);
        }
    }
}
