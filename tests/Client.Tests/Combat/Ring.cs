/*
 * Sets up a small battlefield for the combat tests and records what happens on it. The constructor
 * opens a Field with one monster, one action and one skill row, puts an outbox in place of the
 * network and admits the hero; other fighters join through the factory methods, which all go
 * through Admit. Admit swaps a fighter's controllers for ones that write to Notes, and Strike
 * picks the check that suits the attacker's record. Much of this state is static, so a ring has to
 * be disposed of before the next one is built.
 */
using System.Numerics;
using com.game;
using com.game.data;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Scene;

namespace Lanternvale.Tests.Combat;

/// <summary>
/// A field of fighters who decide nothing themselves: how they flinch, die and show numbers is noted down instead. Each has 1000 health, and
/// every blow of <see cref="Skill"/> comes to 100.
/// </summary>
internal sealed class Ring : IDisposable
{
    private readonly Field _field;
    private readonly Outbox _outbox = new();
    /// <summary>
    /// Raised before each use, so the first fighter gets 101. Monsters, players, doubles and pets
    /// share the count, which keeps their ids apart.
    /// </summary>
    private ulong _lastId = 100;

    public Ring(bool isSynchronised = false, params object[] rows)
    {
        // The field comes first because the hero is admitted into it and Skill and Action look up
        // its rows. Rows given by a test are added after the three standard ones.
        _field = new(isSynchronised, rows:
        [
            new SysMonsterVo { unikey = 1, id = 1, camp = 2, model_radio = 100, speed = [2000, 2000] }, new SysSkillActionVo { unikey = 1 },
            new SysSkillBaseVo { unikey = 1, id = 1, type = 1, skill_group = 1, special_data = [360, 8], harm_ratio = 10000, data_fixed = 99 }, .. rows,
        ]);
        AppNet.gameNet = _outbox;
        AppNet.main = new();
        MapParser.Instance.MapId = MeVo.instance.mapId = 1;
        // Static flags that an earlier test may have left set.
        DamageCheck.isFirstMeAttack = MapParser.Instance.IsChange = false;
        Hero = Admit(new MeDisplay(), MeVo.instance, "hero", 10);
    }

    public MeDisplay Hero { get; }
    public List<string> Notes { get; } = [];
    public List<object> Sent => _outbox.Sent;

    /// <summary>
    /// The row itself, not a setting of the ring: a test that changes it changes each later blow in
    /// this ring.
    /// </summary>
    public static SysSkillBaseVo Skill => BaseDataMgr.instance.GetSysSkillBaseVo(1)!;
    public static SysSkillActionVo Action => BaseDataMgr.instance.GetSysSkillActionVo(1)!;

    public static BaseRoleVo RoleOf(BaseDisplay actor) => (BaseRoleVo)actor.Vo!;

    public MonsterDisplay Monster(string name = "moth", float x = 11, float z = 10)
    {
        var monster = Admit(new MonsterDisplay(), new MonsterVo { Id = ++_lastId, Type = DisplayType.MONSTER, ModelID = "300001", monsterId = 1 }, name, x, z);
        AppMap.Instance.AddMonster(monster);
        return monster;
    }

    public PlayerDisplay Player() => Admit(new PlayerDisplay(), new PlayerVo { Id = ++_lastId, Type = DisplayType.ROLE, ModelID = "100001" }, "other", 9);

    /// <summary>
    /// Its record is a PlayerVo like another player's, so Strike sends it down the same path;
    /// followMasterId ties it to the hero.
    /// </summary>
    public FollowDisplay Double() =>
        Admit(new FollowDisplay(), new PlayerVo { Id = ++_lastId, Type = DisplayType.FOLLOW, ModelID = "100001", followMasterId = MeVo.instance.Id }, "double", 9);

    public PetDisplay Pet(PlayerDisplay master, uint talent = 0)
    {
        // Master and pet must know each other: the record points to the master here, and the
        // master's PetList gets the pet below.
        var record = new MortalPet(talent) { Id = ++_lastId, Type = DisplayType.PET, ModelID = "500001", MasterVo = master.playerVo, MasterDisplay = master };
        var pet = Admit(new PetDisplay(), record, "pet", 10, 11);
        master.PetList.Add(pet);
        return pet;
    }

    /// <summary>One blow, never critical, at these victims.</summary>
    public bool Strike(ActionDisplay attacker, params List<ActionDisplay> victims)
    {
        var check = DamageCheck.Instance;
        var from = attacker.GoBase.Transform;
        var needSyn = MapParser.Instance.NeedSyn;
        var damage = new Damage { skillVo = Skill, actionVo = Action, transform = from, ownerPoint = from.Position };
        // Seeding before each blow gives the same rolls whatever was struck before, so the result
        // doesn't depend on the order of blows.
        Randomizer.Seed(1);
        // The hero's record is matched ahead of the arm for players. What is neither hero, player
        // nor monster is taken for a pet.
        return attacker.Vo switch
        {
            MeVo => check.CheckMeInjured2D(attacker, damage, from, victims, 0, needSyn),
            PlayerVo player => check.CheckPlayerInjured2D(attacker, damage, from, player, victims, 0, needSyn),
            MonsterVo monster => check.CheckMonsterInjured2D(attacker, damage, from, monster, victims, false, needSyn),
            _ => check.CheckPetInjured2D(attacker, damage, from, victims, 0, needSyn),
        };
    }

    public string Take()
    {
        var notes = string.Join(", ", Notes);
        Notes.Clear();
        return notes;
    }

    public void Dispose() => _field.Dispose();

    private T Admit<T>(T display, BaseRoleVo role, string name, float x, float z = 10) where T : ActionDisplay
    {
        // Assigns from right to left: the maximum is set before the current health.
        role.CurHp = role.Hp = 1000;
        var body = _field.Enter<ActionControler>(display, role, x, z);
        AppMap.Instance.AddDisplay(display);
        // The real controllers go first, so that they can't act beside the ones added below.
        // DeathController gets no replacement; a death shows up as the "death" order noted by
        // Orders.
        foreach (var part in (Component?[])[body.AiController, body.AttackController, body.BeAttackedController, body.Get<DeathController>()]) part?.Destroy();
        Action<string> note = what => Notes.Add($"{name} {what}");
        body.AiController = (Mind)body.Object.Add(new Mind(note));
        body.AttackController = (Orders)body.Object.Add(new Orders(note));
        body.BeAttackedController = (Skin)body.Object.Add(new Skin(note));
        body.Transform.Position = new Vector3(x, 0, z);
        // Drops whatever entering has sent. This empties the whole outbox, so a test must admit
        // its fighters before the blows whose requests it wants to read.
        Sent.Clear();
        return display;
    }

    private sealed class Mind(Action<string> note) : AiControllerBase
    {
        /// <summary>
        /// A dodge is noted without its amount. Critical, fatal and parried blows read like plain
        /// ones.
        /// </summary>
        public override void AddHudView(bool isDodge, bool isCrit, bool isFatal, bool isParry, long cutHp, long curHp, Color color, bool isMe, bool split) =>
            note(isDodge ? "dodges" : $"-{cutHp}");
    }

    private sealed class Orders(Action<string> note) : AttackControllerBase
    {
        /// <summary>
        /// Notes the name of the action that was ordered, which is how "death" gets into the notes.
        /// </summary>
        public override void AddAttackList(ActionVo vo, bool isPush) => note(vo.ActionType);
    }

    private sealed class Skin(Action<string> note) : BeAttackedControllerBase
    {
        public override void BeAttacked(ActionVo actionVo) => note(actionVo.HurtType == ActionVo.HURT_FLY ? "flies" : "flinches");
        public override void ShowBeAttackedEffect(ActionVo actionVo) => note("sparks");
    }

    /// <summary>A pet as talents need it: with health that can change, and a talent.</summary>
    private sealed class MortalPet(uint talent) : TrumpVo
    {
        public override ulong CurHp { get; set; }
        public override uint talentSkill => talent;
    }
}
