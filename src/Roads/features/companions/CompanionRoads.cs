using com.world.bases.consts;

namespace Lanternvale.Roads;

/// <summary>Those who come along with the hero.</summary>
public sealed class CompanionRoads : FightingRoad
{
    private const uint
        Moth = 1001,
        Sergeant = 1013,
        TurnipPost = 9001,
        Escorted = 100004,
        Regeneration = 100022;

    private static MeDisplay Self => AppMap.Instance.me!;

    private static FollowDisplay? Double => AppMap.Instance.followList.Find(static copy => copy.playerVo!.followMasterId == Me.Id);

    public void Companions_keep_up_and_join_the_fight()
    {
        OnEmptyField();
        Open(GiveCompanions);
        Expect(() => Double is { Controller.AiController.IsAi: true });
        Expect(() => Self.PetList is [{ isLoading: true }]);
        var (pet, twin) = (Self.PetList[0], Double!);
        BaseDisplay[] all = [pet, twin, Self.dancerDisplay!, Self.m_ElfNDisplay!, Self.spellbookDisplay!, Self.guardDisplay!];

        Hold(Key.D);
        Strip("walk", 3);
        Release();
        Sent("4_23");
        Until(() => all.All(static one => Away(one) < 5), 6);
        Station("together");

        var sergeant = Summon(Sergeant, 2);
        StrikeUntil(() => pet.masterAttackDisplay == sergeant, 10);
        Until(() => ActionState.IsAttack(StateOf(pet)), 10);
        Falls(() => sergeant.Monster!.CurHp, () => Strip("fight", 1.8f));
        Until(() => ActionState.IsAttack(StateOf(twin)), 10);

        Hero.Place!.Beasts.FindAll(static beast => beast.IsAlive).ForEach(beast => Hero.Place.Fell(beast, Hero));
        Wait(1);
        Hero.Heal(Hero.Health); // she dances only for a hero who is whole
        Until(() => StateOf(Self.dancerDisplay!) == ActionState.SHOW, 10);
        Me.CurHp /= 2;
        Until(() => Me.GetBuffForBuffId(Regeneration) != null, 10);
    }

    public void A_pet_that_is_told_to_stay_strikes_only_what_comes_near()
    {
        var pet = WithPet();
        var post = pet.Place;
        Open(MapMode.Instance.ChangePetOperation);
        Hold(Key.D, 2.5f);
        Expect(() => Away(pet) > Follower.FLY_MAX_DISTANCE && pet.Place == post);

        var way = post - Here;
        var sergeant = Summon(Sergeant, Vector3.Dot(way, Right) + 1.8f, Vector3.Dot(way, Up)).Monster!;
        Until(() => sergeant.CurHp < sergeant.Hp, 10);
        Open(MapMode.Instance.ChangePetOperation);
        Expect(() => Away(pet) < 2);
    }

    public void A_charmed_pet_goes_for_its_charmer()
    {
        const uint smitten = 100033;
        var pet = WithPet();
        var charmer = Summon(Sergeant, 5);
        BuffMode.Instance.SaveTrumpBaseAttr((TrumpVo)pet.Vo!);
        Open(() => BuffMode.Instance.AddBuff(smitten, 1, pet, false, charmer));
        Until(() => charmer.Monster!.CurHp < charmer.Monster.Hp, 4);
    }

    public void Escorts_follow_a_cart_and_an_elf()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        Open(() => Self.CreateConvoyMode(new() { TaskID = TurnipPost, Type = DisplayType.CONVOY_TASK, Name = "The Turnip Post" }));
        Push(new MapFairyEnterMsg_4_43 { list = [new() { roleId = Me.Id, name = "Errand Lamp", fairyId = 1, x = Hero.X, y = Hero.Y, hp = 5000, hpFull = 5000 }] });
        Expect(() => AppMap.Instance.ElfList is [{ Controller: not null }]);
        var start = Here;
        Hold(Key.D, 3);
        Until(() => Away(Self.m_ConvoyElf!) < 2 && Away(AppMap.Instance.ElfList[0]) < 3, 8);
        Expect(() => Apart(start, Here) > 10);
        Sent("4_45");
        Station("arrived");
    }

    public void Escorts_follow_a_friend_of_a_story()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        var friend = DisplayCreater.CreateMonster(new MonsterVo { monsterId = Moth, Id = 999998, X = Here.X - 1, Y = Here.Z, Hp = 1, CurHp = 1 })!;
        Expect(() => friend.Controller?.AiController != null);
        Open(() =>
        {
            var follower = friend.GoBase.Add<MonsterFollowPlayerController>();
            follower.monsterAi = (MonsterAiController)friend.Controller!.AiController!;
            follower.playerVo = Me;
        });
        Hold(Key.D, 2);
        Until(() => Away(friend) < 2.5f, 8);
    }

    public void Escorts_an_npc_keeps_at_the_heel_while_the_task_lasts()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(14, 12)));
        var task = BaseDataMgr.instance.GetDataListByType<SysTask>().First(static task => task.type == (int)TaskType.Main);
        Push(new TaskInfoMsg_6_1 { nextId = task.unikey });
        var trace = task.trace_accept;
        task.trace_accept = $"{TaskAction.Protect}.{Escorted}";
        try
        {
            var ward = DisplayCreater.CreateNpcToMonster(new MonsterVo
            {
                isProtectTaskNpc = true, monsterId = Escorted, Id = 999999, X = Here.X, Y = Here.Z, CurHp = 1,
            })!;
            Wait(1);
            Hold(Key.D, 2);
            Until(() => Away(ward) < 2 && StateOf(ward) == ActionState.IDLE, 5);
            Expect(() => Vector3.Dot(ward.Place - Here, Right) < -1);
            Station("escorted");
        }
        finally { task.trace_accept = trace; }
        Expect(() => AppMap.Instance.GetMonster("999999") == null);
    }

    public void Escorts_the_wedding_float_ends_its_route()
    {
        AsVeteran();
        var couple = new MarryDisplay();
        Open(() =>
        {
            Me.IsMarryCruise = true;
            Self.GoBase.SetActive(false);
            couple.CreateMarry(Hero.Portrait(), Cast["Odette"].Portrait(), 1, null);
        });
        Wait(6);
        Station("float");
        Expect(() => Apart(couple.m_RoleDisplayB!.Place, couple.Place) < 1.5f && Away(couple) < 1.5f);
        Until(() => !couple.GoBase.Exists, 150);
        Expect(() => !Me.IsMarryCruise && Self.GoBase.ActiveSelf && Here.Y == 0);
    }

    private PetDisplay WithPet()
    {
        OnEmptyField();
        Open(GivePet);
        Expect(() => Self.PetList is [{ isCreatedModeSucced: true }]);
        Wait(2);
        return Self.PetList[0];
    }

    private void GivePet()
    {
        var pet = BaseDataMgr.instance.GetDataListByType<SysTrumpVo>()[0];
        var treasure = new PTrump { trumpId = pet.unikey, grade = 1, normalSkills = [.. pet.normal_skill] };
        Me.AddLingBaoVO(new() { Id = pet.unikey, attr = Hero.Sheet().attr, pTrump = treasure });
        Self.ResetAllPet();
    }

    /// <summary>As the features that raise them would.</summary>
    private void GiveCompanions()
    {
        GivePet();
        Me.guardVO = new() { guardID = 1 };
        Me.m_ElfVo = new() { m_ElfId = 1 };
        Me.spellbookVo = new() { m_Lvl = 1 };
        Me.AddDancerVo(Me.dancerVo = new() { dancerId = 1 });
        Me.NeedCreateFightSpirit = new() { lvl = 1, skills = [10001] };
        Self.ResetGuardDisplay();
        Self.ResetElfNDisplay();
        Self.ResetSpellbookDisplay();
        Self.ResetDancerDisplay();
        Self.CreateFightSpirit();
    }
}
