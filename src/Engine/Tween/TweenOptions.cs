using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tween;

/// <summary>
/// How a tween plays, said in one chain: <c>icon.ScaleTo(1.2f, .2f).Ease(Ease.OutBack).OnRealTime()</c>. Without
/// options it runs once, on scaled time, slowing down towards its end.
/// </summary>
public static class TweenOptions
{
    extension<T>(T tween)
        where T : Tween
    {
        /// <summary>The overshoot is how far the back eases swing past.</summary>
        public T Ease(Ease ease, float overshoot = Easing.UsualOvershoot)
        {
            (tween.EaseKind, tween.Overshoot, tween.Curve) = (ease, overshoot, null);
            return tween;
        }

        public T Ease(Curve curve)
        {
            tween.Curve = curve;
            return tween;
        }

        public T Delay(float seconds)
        {
            tween.Reconsider();
            tween.StartDelay = Math.Max(0, seconds);
            return tween;
        }

        /// <summary>Runs this many times; forever if the count is negative.</summary>
        public T Loops(int count, LoopKind kind = LoopKind.Restart)
        {
            (tween.LoopCount, tween.LoopKind) = (count == 0 ? 1 : count, kind);
            return tween;
        }

        public T Forever(LoopKind kind = LoopKind.Restart) => tween.Loops(Tween.Endless, kind);

        public T On(Clock clock)
        {
            tween.Clock = clock;
            return tween;
        }

        public T OnRealTime() => tween.On(Clock.Real);

        /// <summary>Plays this many times as fast, the delay too.</summary>
        public T Speed(float factor)
        {
            tween.SpeedFactor = Math.Max(0, factor);
            return tween;
        }

        /// <summary>The end counts from wherever it starts.</summary>
        public T Relative()
        {
            tween.Reconsider();
            tween.IsRelative = true;
            return tween;
        }

        /// <summary>Jumps to its end now and plays back to the current value. Comes after the options above.</summary>
        public T From()
        {
            tween.Reconsider();
            tween.IsReversed = true;
            tween.BeginNow();
            return tween;
        }

        /// <summary>Writes whole numbers only.</summary>
        public T Snapped()
        {
            tween.Snaps = true;
            return tween;
        }

        /// <summary>It outlives its completion, so that it can be rewound or restarted.</summary>
        public T KeepAlive()
        {
            tween.StaysAlive = true;
            return tween;
        }

        /// <summary>A second key, beside its target, by which <see cref="Tweens"/> finds it.</summary>
        public T WithId(object id)
        {
            tween.Id = id;
            return tween;
        }

        /// <summary>It is found by this object or component and ends with its use.</summary>
        public T For(IPlaced target)
        {
            tween.Target = target;
            return tween.During(target.Object.Use);
        }

        /// <summary>It ends with this life in place of its object's use.</summary>
        public T During(Life life)
        {
            tween.Life = life;
            return tween;
        }

        /// <summary>When the delay has run out.</summary>
        public T OnStart(Action action)
        {
            tween.Started += action;
            return tween;
        }

        /// <summary>After each step.</summary>
        public T OnUpdate(Action action)
        {
            tween.Updated += action;
            return tween;
        }

        public T OnComplete(Action action)
        {
            tween.Completed += action;
            return tween;
        }

        /// <summary>When it is killed, by hand or by completing; not when its life ends.</summary>
        public T OnKill(Action action)
        {
            tween.Killed += action;
            return tween;
        }
    }
}
