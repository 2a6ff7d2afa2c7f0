/*
 * Copies a row's thirteen basic attributes into properties, each from the column of the same name.
 * BasicFloatNatureModel inherits them to hold basic values instead of growth. The column names are
 * plain strings, so renaming a property does not rename its column, and the setters change only
 * this object, not the row.
 */
using DataProperty;

namespace ServerModels;

/// <summary>By how much each basic attribute grows.</summary>
public class BasicNatureIncrModel(Data data)
{
    public int Id { get; set; } = data.ID;
    public float PRO_MAX_HP { get; set; } = data.GetFloat("PRO_MAX_HP");
    public float PRO_ATK { get; set; } = data.GetFloat("PRO_ATK");
    public float PRO_DEF { get; set; } = data.GetFloat("PRO_DEF");
    public float PRO_HIT { get; set; } = data.GetFloat("PRO_HIT");
    public float PRO_FLEE { get; set; } = data.GetFloat("PRO_FLEE");
    public float PRO_CRI { get; set; } = data.GetFloat("PRO_CRI");
    public float PRO_RES { get; set; } = data.GetFloat("PRO_RES");
    public float PRO_IMP { get; set; } = data.GetFloat("PRO_IMP");
    public float PRO_ARM { get; set; } = data.GetFloat("PRO_ARM");
    public float PRO_POW { get; set; } = data.GetFloat("PRO_POW");
    public float PRO_CON { get; set; } = data.GetFloat("PRO_CON");
    public float PRO_EXP { get; set; } = data.GetFloat("PRO_EXP");
    public float PRO_AGI { get; set; } = data.GetFloat("PRO_AGI");
}
