namespace Figures.People;

/// <summary>Fights, and shows himself on the stages of the menus.</summary>
abstract class Hero : Role
{
    public override string Family => "Hero";
    public override IEnumerable<(string, string)> OtherNames =>
        [("preview_std", "std"), ("preview_rstd", "win"), ("preview_born", "born"), ("WHborn", "trans"), ("WHhide", "preview_recall"), ("fall", "born")];
}
