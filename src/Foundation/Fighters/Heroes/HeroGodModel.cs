/*
 * Keeps a hero's id with its list of god kinds, and answers whether a given kind is among them.
 */
using System.Collections.Generic;
using DataProperty;

namespace ServerModels;

/// <summary>The kinds of god that one hero may become.</summary>
public class HeroGodModel
{
    List<int> godType = [];

    public HeroGodModel(Data data) => BindData(data);

    public int HeroId { get; private set; }

    public void BindData(Data data)
    {
        HeroId = data.ID;
        godType = data.GetIntList("GodType");
    }

    /// <summary>
    /// The parameter hides the field of the same name, hence "this".
    /// </summary>
    public bool HaveTheGodType(int godType) => this.godType.Contains(godType);
}
