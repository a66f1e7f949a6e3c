namespace com.game.vo;

// A change soon after the last one shown waits as long again as that was ago; death shows at once.
public partial class MonsterVo
{
    private const double AtOnceAfter = 0.5;

    private readonly MonsterParamStruct _paramStruct = new();
    private double _curHpUpdateTime;
    private bool _curHpUpdateTimer;

    public override ulong CurHp
    {
        get => base.CurHp;
        set
        {
            if (value == CurHp) return;
            base.CurHp = value;
            _paramStruct.MonsterId = (uint)(MonsterVO?.id ?? (int)monsterId);
            MeVo.instance.DataUpdateWithParam(MeVo.MonsterDataHpUpdateWithParam, _paramStruct);

            var quiet = Clock.Time - _curHpUpdateTime;
            if (value == 0) DataUpdate(MONSTER_DATA_HP_UPDATE);
            else if (quiet > AtOnceAfter) ShowHealth();
            else if (!_curHpUpdateTimer)
            {
                _curHpUpdateTimer = true;
                Timers.After((float)quiet, ShowHealth);
            }
        }
    }

    private void ShowHealth()
    {
        DataUpdate(MONSTER_DATA_HP_UPDATE);
        _curHpUpdateTime = Clock.Time;
        _curHpUpdateTimer = false;
    }
}
