/*
 * Hurts the local player, and may push him away, when a blast goes off near him. Of reads the
 * design text and rolls the chance; Light shows the effect and starts the delay; GoOff then
 * measures the distance and calls Hurt. The centre stays where it was given, while the player's
 * position is read only when the delay is over.
 */
using System.Globalization;
using System.Numerics;
using com.game.module.SystemSetting;

namespace com.world.bases;

/// <summary>Some monsters take whoever stands too near along. The blast keeps all that it needs: the monster may be gone when it goes off.</summary>
public sealed record Blast(string Effect, Vector3 Place, float Delay, float Radius, uint Blood, float Push, float PushTime)
{
    private const int Values = 7, Chances = 10000;
    private const float Thousandths = 0.001f;
    private static readonly Vector3 Chest = new(0, 0.55f, 0);

    /// <summary>The blast that a design text describes, if chance lets it happen.</summary>
    public static Blast? Of(string? boom, Vector3 place)
    {
        if (boom?.Split(',') is not { Length: Values } parts) return null;
        // Every part must be a whole number, even the effect, which is kept as text; anything else
        // throws. "2500,77,1500,3000,200,1000,300" gives effect 77, delay 1.5, radius 3, blood
        // 200, push 1 and push time 0.3.
        var numbers = Array.ConvertAll(parts, static part => int.Parse(part, CultureInfo.InvariantCulture));
        // With 2500 only rolls up to 2500 pass, about a quarter of them.
        if (numbers[0] < Randomizer.Range(0, Chances)) return null;
        return new(parts[1], place, numbers[2] * Thousandths, numbers[3] * Thousandths, (uint)numbers[4], numbers[5] * Thousandths, numbers[6] * Thousandths);
    }

    public void Light()
    {
        EffectMgr.Instance.CreateMainEffect(Effect, Place, createdCallback: static made =>
        {
            if (made?.Get<EffectControler>() is { } controler) controler.Effect?.SkillController = AppMap.Instance.me?.Controller?.SkillController;
        });
        Timers.After(Delay, GoOff);
    }

    private void GoOff()
    {
        // The player may have gone during the delay.
        if (AppMap.Instance.me is not { Controller: { } controler } me) return;
        var way = controler.Transform.Position - Place;
        if (way.Length() > Radius) return;
        Hurt(me);
        if (Push > 0 && controler.BeAttackedController is PlayerBeAttackedController hit)
        {
            // Normalizing a zero vector gives NaN, so a player exactly at the centre keeps his
            // place as target.
            var target = controler.Transform.Position + (way == Vector3.Zero ? way : Vector3.Normalize(way)) * Push;
            hit.MoveTo(PushTime, target);
        }
    }

    private void Hurt(MeDisplay me)
    {
        DirectHit.Hurt(me, Blood, showsLastBlow: false, isMe: true);
        DirectHit.Report(MeVo.instance, BuffControl.UPDATE_REDUCE_HP, Blood);
        // Health is read after the hit: at zero the hit effect is left out.
        if (MeVo.instance.CurHp == 0) return;
        EffectMgr.Instance.CreateSkillEffect(new()
        {
            URL = UrlUtils.GetSkillEffectUrl("401141"), Target = me.GoBase, BasePosition = me.GoBase.Transform.Position, Offset = Chest, NeedCache = true,
        }, true, true);
    }
}
