/** The classes that students join with a number from their teacher. */
interface Class {
  classNo: string;
  name: string;
  grade: number;
  schoolId: number;
}

export const classes: Class[] = [
  { classNo: '80703', name: '3班', grade: 7, schoolId: 501 },
  { classNo: '80801', name: '1班', grade: 8, schoolId: 501 },
];
