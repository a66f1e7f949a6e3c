namespace Lanternvale.PracticeServer.Rules;

/// <summary>One of the twelve houses. Each of its five keepers gives back a fifth of the light.</summary>
public sealed class LampHouse : Instance
{
    private const uint Snuffer = 991202, Keeper = 991203;
    private const int Snuffers = 4, LightOfEach = 20, BeforeTheNext = 5;

    private readonly SysHolyWarVo _house;

    public LampHouse(World world, SysHolyWarVo house) : base(world, house.map)
    {
        _house = house;
        Seconds = (int)world.Clock.Until(HolyWarRules.Hours.In(world).Closes);
        Waves = [new(new Pack(Snuffer, Snuffers), new Pack(Keeper))];
    }

    public HolyWarSceneInfoMsg_129_6 Report() => new()
    {
        time = (ushort)SecondsLeft, score = (byte)(Kills * LightOfEach), passNum = (ushort)HolyWarRules.Ranking(World).Count(line => line.layer >= _house.id),
    };

    protected override void OnEntered(Hero hero) => hero.Send(Report());

    protected override void OnSlain(Beast beast, Hero killer) => Tell(Report());

    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award)
    {
        var climb = hero.Record<HolyWarRules.Climb>();
        climb.Lit = (byte)_house.id;
        climb.Seconds = (ushort)(climb.Seconds + Elapsed);
        hero.Give(Items(_house.reward));
        hero.Did(new TookPart(UIGuideConst.UI_TWElVE_HOLY_WAR));
        hero.Send(HolyWarRules.Info(hero));
        After(BeforeTheNext, () =>
        {
            if (FindRow<SysHolyWarVo>(_house.id + 1) is { } next && HolyWarRules.Hours.In(World).IsOpen) hero.SendTo(new LampHouse(World, next));
            else hero.SendBack();
        });
    }

    protected override void OnLost(Hero hero) => hero.SendBack();
}
