/*
 * Shows players, an NPC and monsters of the game in a lit meadow, with plates, health bars and
 * blows floating over them. Show loads the data and starts Enter, which waits for it and then
 * creates everybody through DisplayCreater. Each monster gets its overhead items from Aim shortly
 * after its model has loaded, and a timer lets Hit strike a random one. The list of monsters is
 * shared: AddMonster fills it, Hit picks from it, and Try checks, disposes and empties it.
 */
using System.Collections;
using System.Numerics;
using com.game.consts;
using com.game.data;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>The game's own actors in town: what they wear and ride, who follows them, and all that floats over them.</summary>
public sealed class DisplayLook : Look
{
    private const uint Town = 10000;

    /// <summary>
    /// Hit draws from these evenly, so about one blow in four is a miss; an entry listed twice
    /// would come twice as often.
    /// </summary>
    private static readonly HeadInfoItemType[] Blows = [HeadInfoItemType.HP, HeadInfoItemType.Crit, HeadInfoItemType.ElemFire, HeadInfoItemType.Miss];

    private readonly List<MonsterDisplay> _monsters = [];

    public override void Show()
    {
        GameData.Load(Town);
        Stage.Light(size: 3.4f, middle: new(0, 0.4f, 0.3f));
        Scenery.Meadow.Lay(28, 6.4f);
        Routines.Start(null, Enter());
    }

    private IEnumerator Enter()
    {
        // Everything below needs the loaded data; the monsters, for one, take their names from it.
        yield return GameData.Ready;
        GameData.Me(job: 1, "Bran", new(0, 0, 0.2f));
        MeVo.instance.AddLingBaoVO(new() { Id = 201, pTrump = new() { trumpId = 201 }, Hp = 1000 });
        Add(new()
        {
            Id = 2, job = 2, Name = "Ember Thistlewick", vip = 4, guildName = "Night Watch", guildPosition = 2, titleList = [10001, 20301], WingId = 50009, medalID = 1,
        }, -1.9f, 0.7f, 150);
        Add(new() { Id = 3, job = 3, Name = "Sly", MountGrade = 1, MountId = 70001, WingId = 3001, titleList = [30005], loveName = "Ember" }, 2.2f, 1, 210);
        Add(new() { Id = 4, job = 1, Name = "Old Poker", fashionId = 1001, MaskId = 4001, vip = 10, guildName = "Soup", guildPosition = 1 }, -3.9f, 0.2f, 120);
        Add(new() { Id = 5, job = 2, Name = "Wren", fashionId = 1002, WeaponId = 2001 }, 4.1f, -0.2f, 230);
        Add(new() { Id = 6, job = 3, Name = "Nobody in Black", fashionId = 1003, guildName = "Soup", guildPosition = 5 }, -3.1f, 2.5f, 160);

        DisplayCreater.CreateNpc(new() { Id = 100001, X = 0.3f, Y = 3, ModelLoadCallBack = static npc => npc.GoBase.Transform.LocalEuler = new(0, 185, 0) });
        foreach (var (kind, x, yaw) in new[] { (1003u, -2.6f, 40f), (1004u, 0.4f, 10f), (1009u, 3.0f, 320f) }) AddMonster(kind, x, yaw);
        Timers.Repeat(1.2f, 0.45f, 0, Hit);
    }

    /// <summary>Everybody comes to be seen whole, and leaves nothing behind.</summary>
    public override IEnumerable Try(Visitor visitor)
    {
        // Leaves time for the data, the models and the delayed Aim, without which the monsters
        // have no health bar to check.
        for (var frame = 0; frame < 240; frame++) yield return null;
        // A player passes in one of two ways: fully created with a visible weapon, or with a
        // mount, as for Sly, who is given one.
        visitor.Expect(AppMap.Instance.playerList.TrueForAll(player => player is { isCreatedModeSucced: true, GoWeapon.ActiveInWorld: true } or { GoMount: not null }));
        visitor.Expect(HudView.Instance!.MountPoint.Children.Count > 15);
        // The bar shows 60 of 100 health, as set in AddMonster; Hit shows numbers but does not
        // lower CurHp itself.
        visitor.Expect(_monsters.TrueForAll(monster => monster.Controller!.GoHealth!.GetBelow<ProgressBar>()!.Value == 0.6f));

        // Walks over a copy, so the list itself may change while players are disposed.
        foreach (var player in AppMap.Instance.playerList.ToArray()) player.Dispose();
        foreach (var monster in _monsters) monster.Dispose();
        // The timer may still call Hit, which does nothing once the list is empty.
        _monsters.Clear();
        yield return null;
        // The NPC is not disposed above, so its root is left out of the check.
        visitor.Expect(!World.Roots.Any(root => root.Name.EndsWith("Display") && root.Name != nameof(NpcDisplay)));
    }

    private static void Add(PlayerVo vo, float x, float y, float yaw)
    {
        // Only a player without a weapon gets the one for the job: Ember, of job 2, gets 20001,
        // while Wren keeps 2001.
        if (vo.WeaponId == 0) vo.WeaponId = vo.job switch { 1 => 20000u, 2 => 20001, _ => 20002 };
        vo.Hp = 100;
        vo.CurHp = 80;
        vo.X = x;
        vo.Y = y;
        vo.OrgFashionId = vo.fashionId;
        // Copied after the default weapon is chosen, or it would hold 0 for players who came
        // without one.
        vo.OrgWeaponId = vo.WeaponId;
        vo.OrgWingId = vo.WingId;
        vo.OrgMountId = vo.MountId;
        vo.OrgMountGrade = vo.MountGrade;
        vo.ModelLoadCallBack = player => player.ChangeAngle(yaw);
        DisplayCreater.CreatePlayer(vo);
    }

    private void AddMonster(uint kind, float x, float yaw)
    {
        var vo = new MonsterVo { Id = kind, monsterId = kind, Hp = 100, CurHp = 60, X = x, Y = -2.1f };
        // Looked up by the monsterId set just above; without a matching row the name stays null.
        vo.Name = vo.MonsterVO?.name;
        vo.ModelLoadCallBack = display =>
        {
            display.ChangeAngle(yaw);
            // Aim reads the controller and the collider, so it runs a moment after the model has
            // loaded and not inside the callback.
            Timers.After(0.2f, () => Aim((MonsterDisplay)display));
        };
        // Only a monster that was really made is kept, so Hit and Try need no null checks on the
        // list.
        if (DisplayCreater.CreateMonster(vo) is { } made) _monsters.Add(made);
    }

    /// <summary>Shows on a monster what the player's target shows, and lets it say something.</summary>
    private static void Aim(MonsterDisplay monster)
    {
        // The monster may have been disposed during the 0.2 seconds of waiting.
        if (!monster.GoBase.Exists) return;
        var hud = HudView.Instance!;
        var over = new SceneObject("target", monster.GoBase);
        // A tenth above the collider: a height of 1.8 gives 1.9, and a monster without a collider
        // gets 1.1.
        over.Transform.LocalPosition = new(0, (monster.BoxCollider?.Size.Y ?? 1) + 0.1f, 0);
        // The health item has to be in the controller first, because the next line hands it on
        // from there.
        monster.Controller!.GoHealth = hud.AddItem("health", over.Transform, HudView.Type.Monster, 18);
        monster.InitHealthView(monster.Controller.GoHealth!);
        monster.InitMonsterNickName(hud.AddItem("monsterNickName", over.Transform, HudView.Type.Monster, 18));
        monster.Controller.GoBossMsg = hud.AddItem("msg", over.Transform, HudView.Type.Monster, 18);
        monster.InitSpeakView(monster.Controller.GoBossMsg!);
        Timers.After(2.5f, monster.SpeakFightWords);
    }

    private void Hit()
    {
        // Nothing to pick from before the first monster is made or after Try has cleared the list.
        if (_monsters.Count == 0) return;
        var target = _monsters[Randomizer.Range(0, _monsters.Count)];
        var blow = Blows[Randomizer.Range(0, Blows.Length)];
        var isCrit = blow == HeadInfoItemType.Crit;
        target.StartShowModelBeAttackedEffect();
        // A miss shows the word, any other kind a random loss such as "-350". A critical blow is
        // drawn larger, at 48 instead of 38.
        HeadInfoItemManager.Instance.ShowHeadInfoByTarget(
            target, blow, blow == HeadInfoItemType.Miss ? "Miss" : $"-{Randomizer.Range(120, 2400)}",
            -1, Directions.LeftRightRand, 1, 0.9f, isCrit ? 48 : 38, false, isCrit: isCrit);
        HeadInfoItemManager.Instance.Update();
    }
}
