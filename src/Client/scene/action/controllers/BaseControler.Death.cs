/*
 * Carries an actor from its last moment to lying on the ground or fading away. DoDeath first
 * settles what the kind of actor needs, in EndMonster or EndPlayer, and their answer decides
 * whether StartDeath runs. StartDeath lays the body down at once, or hands it to MoveController
 * for a flight that comes back through DeathFloatEnd. Both ways finish in LieDown, while a monster
 * that reached its goal takes DoFadeOut instead.
 */
using System.Collections;
using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The end of an actor: what it leaves behind, who is told, and how it falls.
public partial class BaseControler
{
    private const string ShriekingModel = "300002", Shriek = "3021";
    private const float FadeTime = 1.2f, GoneAfter = 1.3f;
    /// <summary>
    /// FloatsOnDeath is compared with the monster's death_type. Thrown is a starting speed upward
    /// in units a second, and FallsBy is what that speed loses each second.
    /// </summary>
    private const int FloatsOnDeath = 1, Thrown = 3, FallsBy = 20;

    /// <summary>Begins the actor's death. Monsters whose time is up, and those that have reached their goal, go in their own way.</summary>
    public virtual void DoDeath()
    {
        var falls = Me?.Vo switch
        {
            MonsterVo { Type: DisplayType.MONSTER } monster => EndMonster(monster),
            PlayerVo { Type: DisplayType.ROLE } player => EndPlayer(player),
            _ => true,
        };
        if (falls) StartRoutine(StartDeath());
    }

    /// <summary>The actor grows pale and is gone.</summary>
    public void DoFadeOut()
    {
        StartRoutine(FadeOut());
        // GoneAfter is longer than FadeTime by 0.1 s, so the monster is removed only once it has
        // become invisible.
        if (Me?.Vo is { } vo) Timers.After(GoneAfter, () => MonsterMgr.Instance.RemoveMonster($"{vo.Id}"));
    }

    private IEnumerator FadeOut()
    {
        for (var begin = Clock.Time; Clock.Time - begin < FadeTime;)
        {
            yield return null;
            // After 0.6 s of the 1.2 the alpha is 0.5. The frame that passes the end would give a
            // negative value, so it is held at 0, which is also the last value set.
            ModelEffectManager.ChangeAlpha(Object, (float)Math.Max(1 - (Clock.Time - begin) / FadeTime, 0));
        }
    }

    // ---- by kind -----------------------------------------------------------------------------------------------------

    /// <summary>Settles a monster's end and tells the server. False when it does not fall.</summary>
    private bool EndMonster(MonsterVo monster)
    {
        if (monster.ModelID == ShriekingModel) SoundMgr.Instance.PlayUIAudio(Shriek);
        var place = Transform.Position;
        MonsterMgr.Instance.CountDeath(monster);
        BuffMode.Instance.RemoveAllBuff(Me as ActionDisplay, BuffMode.BUFF_ALL, int.MaxValue);
        if (Blast.Of(monster.MonsterVO?.boom, place) is { } blast) blast.Light();

        // Health left at this point means that no blow ended the monster. With 50 health and a
        // nonzero expire its time is up, even if it also runs to a point; with expire 0 and that
        // type it has arrived; otherwise it counts as a normal death.
        var isAlive = monster.CurHp > 0;
        var isOver = isAlive && monster.MonsterVO is { expire: not 0 };
        var hasArrived = isAlive && !isOver && monster.MonsterVO?.type == MonsterType.RUN_TO_POINT_MONSTER;
        if (hasArrived) ACTControler?.SetCullingType(CullingMode.Always);
        if (!isOver && !hasArrived) (Me as MonsterDisplay)?.HideMonsterNickName();
        MapMode.Instance.MonsterDeath(
            (uint)monster.Id, (byte)(isOver || hasArrived ? MapMode.DIE_TYPE_RUN_END : MapMode.DIE_TYPE_NORMAL),
            (uint)TileConstant.ToTile(place.X), (uint)TileConstant.ToTile(place.Z), (AiController as MonsterAiController)?.GetDropItems() ?? [], HealthOfPets());
        if (hasArrived) (Me as MonsterDisplay)?.HpViewDispose();
        // Set only after the cases above were told apart by the health that was left.
        if (isOver || hasArrived) monster.CurHp = 0;
        if (hasArrived) DoFadeOut();
        return !hasArrived;
    }

    /// <summary>
    /// AsEnumerable picks the Reverse that yields a new sequence, so PetList keeps its own order.
    /// Without an own player the list is empty.
    /// </summary>
    private static List<PKeyValue64> HealthOfPets() =>
        [.. from pet in AppMap.Instance.me?.PetList.AsEnumerable().Reverse() ?? []
            where pet.GetVo() != null
            select new PKeyValue64 { key = (uint)pet.GetVo()!.Id, val = pet.GetVo()!.CurHp }];

    /// <summary>Whoever wears another shape only loses that. False then.</summary>
    private bool EndPlayer(PlayerVo player)
    {
        // A shape lent by a pet is asked for first, because the next case would also match a
        // changed body that has a target type.
        if (player.ChangedBody && Me is PlayerDisplay { ChangeBodyPet: { } pet })
        {
            pet.talentSkillController?.DoMyChangeBody();
            return false;
        }
        if (player is { ChangedBody: true, ChangedTargetType: not 0 })
        {
            DisplayCreater.SetMeVoNoChange(player, null);
            (Me as PlayerDisplay)?.ChangeBody(player, false, -1, 1);
            return false;
        }
        // On the two named kinds of special map the pets outlive their owner. A missing MapVo
        // doesn't match the pattern, so the pets die then too. The copy lets PetList change while
        // they do.
        if (MapParser.Instance.MapVo is not { type: MapTypeConst.SPECIAL_MAP, subtype: MapTypeConst.FENG_YUN_BANG or MapTypeConst.ADVENTURE_COPY })
            foreach (var fallen in (Me as PlayerDisplay)?.PetList.ToArray() ?? []) MapControl.Instance.DoPetDeath(fallen);
        BuffMode.Instance.RemoveAllBuff(Me as ActionDisplay, BuffMode.BUFF_ALL, int.MaxValue);
        EffectMgr.Instance.Clear(SkillController);
        player.StateFlag = 0;
        return true;
    }

    // ---- falling -----------------------------------------------------------------------------------------------------

    private IEnumerator StartDeath()
    {
        EffectMgr.Instance.Clear(SkillController);
        ACTControler?.SetImmediately(ActionState.NAME_IDLE);
        if (Me is MonsterDisplay monster)
        {
            ACTControler?.SetCullingType(CullingMode.Always);
            if (monster.MonsterVo?.death_type == FloatsOnDeath && MoveController.Exists)
            {
                // The flight calls back with a number that DeathFloatEnd uses as its backward
                // speed. LieDown is left to that routine, hence the break after it.
                yield return MoveController.DeathFloating(back => StartRoutine(DeathFloatEnd(back)));
                yield break;
            }
        }
        LieDown();
    }

    /// <summary>The body has come down from its flight: it slides on and falls.</summary>
    private IEnumerator DeathFloatEnd(float param)
    {
        if (Me is not { GoCloth: { IsDestroyed: false } body }) yield break;
        if (ACTControler is { } actions)
        {
            // The height within the root is dropped, since from here the root itself is thrown and
            // falls.
            body.Transform.LocalPosition = body.Transform.LocalPosition with { Y = 0 };
            actions.SetImmediately(ActionState.NAME_DEATH);
            var end = Clock.Time + actions.CurrAnimationLength();
            // From the ground, a speed of 3 that loses 20 a second peaks after 0.15 s at about 0.2
            // units and lands after 0.3 s. The loop also stops when the death clip is over.
            for (float rising = Thrown, height = 0; Clock.Time < end && height >= 0; rising -= FallsBy * Clock.Delta)
            {
                // Slides against the facing direction at half of param a second: 4 gives 2 units.
                var place = Transform.LocalPosition - Transform.Forward * (param * 0.5f * Clock.Delta);
                height = place.Y + rising * Clock.Delta;
                // Only the position is held at 0; height keeps its negative value, which ends the
                // loop.
                Transform.LocalPosition = place with { Y = Math.Max(height, 0) };
                yield return null;
            }
        }
        // The clip may run out while the body is still in the air.
        Transform.LocalPosition = Transform.LocalPosition with { Y = 0 };
        LieDown();
    }

    private void LieDown()
    {
        ACTControler?.SetState(ActionState.DEATH);
        Me?.ShowFootShadow(false);
    }
}
